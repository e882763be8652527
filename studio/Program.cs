/*
 * Makes the parts named on the command line, or all of them without a name, and returns 1 before
 * making any if a name is unknown or the sound encoder is missing.
 */
using Canglan.Studio;
using Canglan.Studio.Sound;

// dotnet run -c Release --project studio -- [part …]     without a part, everything is made anew
var unknown = args.Except(Parts.All.Select(part => part.Name)).ToList();
if (unknown.Count > 0)
{
    Console.Error.WriteLine($"no such part: {string.Join(' ', unknown)}");
    Console.Error.WriteLine($"parts: {string.Join(' ', Parts.All.Select(part => part.Name))}");
    return 1;
}
// Filtering Parts.All keeps its order, and a part named twice runs once.
var wanted = Parts.All.Where(part => args.Length == 0 || args.Contains(part.Name)).ToList();
// Compares the method, so the sounds are found whatever their part is called.
if (wanted.Exists(part => part.Make == Sounds.Make) && !OggFile.CanSave)
{
    Console.Error.WriteLine("The sounds need oggenc: apt install vorbis-tools");
    return 1;
}
foreach (var part in wanted)
{
    var watch = System.Diagnostics.Stopwatch.StartNew();
    part.Make(Directory.CreateDirectory(Path.Combine(Repository.Content, part.Folder)).FullName);
    Console.WriteLine($"{part.Name}: {watch.Elapsed.TotalSeconds:0.0} s");
}
return 0;
