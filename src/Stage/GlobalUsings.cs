global using Canglan.Stage.Controls;
global using Canglan.Stage.Drawing;
global using Canglan.Stage.Input;
global using Canglan.Stage.Painting;
global using Canglan.Stage.Storage;
global using Canglan.Stage.Text;
global using Canglan.Stage.Theme;
global using SkiaSharp;
