using System.Buffers;
using System.Collections.Concurrent;
using MessagePack;

namespace Canglan.Stage.Storage;

/// <summary>
/// Whole graphs of records in files, and deep copies of them. Fields are saved by name, so that a file may lack some or hold
/// others; families of records need <see cref="KindsAttribute"/>. A record that two places share comes back as two.
/// </summary>
public sealed class RecordStore
{
    const int DeepestRecord = 500;

    static readonly MessagePackSerializerOptions Options = MessagePackSerializerOptions.Standard
        .WithResolver(new RecordResolver())
        .WithSecurity(MessagePackSecurity.TrustedData.WithMaximumObjectGraphDepth(DeepestRecord));

    readonly Workers workers;
    readonly Log log;
    readonly Dictionary<string, long> written = [];
    readonly HashSet<string> spoilt = [];
    readonly ConcurrentDictionary<Type, int> lengths = [];
    long snapshots;

    internal RecordStore(Workers workers, Log log) => (this.workers, this.log) = (workers, log);

    /// <summary>The game's own version of its records. A file of a higher one is refused.</summary>
    public int Version { get; set; } = 1;

    /// <summary>A copy down to the last record: nothing that is changed in it touches the original.</summary>
    public T Copy<T>(T record)
    {
        var buffer = Serialize(record);
        return MessagePackSerializer.Deserialize<T>(buffer.WrittenMemory, Options);
    }

    /// <summary>
    /// Takes a snapshot at once and writes it on a worker. The task ends when it is safely on the disk, and fails when it isn't.
    /// </summary>
    public Task Save<T>(string path, string key, T record)
    {
        var (snapshot, version) = (++snapshots, Version);
        return Write(path, record, buffer =>
        {
            if (written.GetValueOrDefault(path) > snapshot) return path;   // a later one was faster
            if (spoilt.Contains(path)) Files.SetAside(path);
            spoilt.Remove(path);
            Files.Write(path, file => RecordFile.Write(file, key, version, place: 0, buffer.WrittenSpan));
            written[path] = snapshot;
            return path;
        });
    }

    /// <summary>The same in a new file, which follows on those of its kind in the folder. The task gives the path that it got.</summary>
    public Task<string> SaveNext<T>(string path, string key, T record)
    {
        var version = Version;
        return Write(path, record, buffer =>
        {
            var last = NewestFirst(Path.GetDirectoryName(path)!, "*" + Path.GetExtension(path)).FirstOrDefault().Place;
            var place = Math.Max(last + 1, DateTime.UtcNow.Ticks);
            return Files.WriteNew(path, file => RecordFile.Write(file, key, version, place, buffer.WrittenSpan));
        });
    }

    /// <summary>
    /// The files of a folder with their places, the one written last first, on whichever machine. A place is the time of writing,
    /// but always above the last one in the folder, so that a clock set back changes nothing. The disk's times decide only about
    /// files without a place, because they are old (0) or spoilt.
    /// </summary>
    public IReadOnlyList<(string File, long Place)> NewestFirst(string folder, string pattern)
    {
        if (!Directory.Exists(folder)) return [];
        var files = Directory.GetFiles(folder, pattern)
            .Select(file => (File: file, Place: PlaceOf(file), Time: File.GetLastWriteTimeUtc(file))).ToArray();
        return
        [
            .. files.Select(file => (file.File, Place: file.Place ?? PlaceAt(file.Time), file.Time))
                .OrderByDescending(file => file.Place).ThenByDescending(file => file.Time).ThenBy(file => file.File, StringComparer.Ordinal)
                .Select(file => (file.File, file.Place)),
        ];

        long PlaceAt(DateTime time) => files.Where(file => file.Time <= time).Max(file => file.Place) ?? 0;
    }

    /// <summary>When a file was written, in ticks: its place tells, or the disk where places were still counted.</summary>
    public long WrittenAt(string file) =>
        PlaceOf(file) is > uint.MaxValue and var place ? place : File.GetLastWriteTimeUtc(file).Ticks;

    /// <summary>Reads what was saved under the key. Throws a <see cref="RecordFileException"/> that says what is wrong.</summary>
    public T Load<T>(string path, string key)
    {
        var records = RecordFile.Read(path, key, Version);
        try { return MessagePackSerializer.Deserialize<T>(records, Options); }
        catch (MessagePackSerializationException fault)
        {
            throw new RecordFileException(FileFault.Damaged, path, fault.GetBaseException().Message);
        }
    }

    /// <summary>
    /// For small files that the game can do without: when one can't be read, a new record begins, and the next
    /// <see cref="Save"/> sets the file aside.
    /// </summary>
    /// <param name="begunAnew">Called in that case.</param>
    public T LoadOrBegin<T>(string path, string key, Action begunAnew) where T : new()
    {
        if (!File.Exists(path)) return new();
        try { return Load<T>(path, key); }
        catch (Exception fault) when (Files.IsRefusal(fault))
        {
            log.Warning(fault.Message);
            lock (written) spoilt.Add(path);
            begunAnew();
            return new();
        }
    }

    Task<string> Write<T>(string path, T record, Func<ArrayBufferWriter<byte>, string> write)
    {
        var buffer = Serialize(record);
        return workers.Run($"save {Path.GetFileName(path)}", () =>
        {
            lock (written) return write(buffer);
        });
    }

    long? PlaceOf(string file)
    {
        try { return RecordFile.ReadPlace(file); }
        catch (Exception fault) when (Files.IsRefusal(fault)) { return null; }
    }

    /// <summary>The room of the last one of its type and a little more: growing step by step costs the most.</summary>
    ArrayBufferWriter<byte> Serialize<T>(T record)
    {
        var last = lengths.GetValueOrDefault(typeof(T), 1 << 16);
        var buffer = new ArrayBufferWriter<byte>(last + last / 8);
        MessagePackSerializer.Serialize(buffer, record, Options);
        lengths[typeof(T)] = buffer.WrittenCount;
        return buffer;
    }
}
