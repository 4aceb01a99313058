export const imageAddress = (name: string) => `https://assets.vorlan.example/content/${name}.jpg`;
