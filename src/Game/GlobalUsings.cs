global using Canglan.Game.Characters;
global using Canglan.Game.Combat;
global using Canglan.Game.Foundation;
global using Canglan.Game.Items;
global using Canglan.Game.Martial;
global using Canglan.Game.World;
global using Canglan.Stage;
global using MessagePack;
