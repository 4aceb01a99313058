// Every browser that the app runs in has them.
