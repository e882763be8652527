global using Canglan.Stage;
