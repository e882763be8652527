/*
 * Builds a 16-bit WAVE stream in memory order and pipes it straight into the encoder, so no
 * temporary file is needed. Channels must be as long as the first, whose length sets the header
 * and the loop.
 */
using System.Diagnostics;

namespace Canglan.Studio.Sound;

/// Writes Ogg Vorbis through `oggenc` (package vorbis-tools). Its fixed serial number makes the same bytes each time.
static class OggFile
{
    const string Encoder = "oggenc";

    /// <summary>The encoder is installed.</summary>
    public static bool CanSave => Environment.GetEnvironmentVariable("PATH")!.Split(Path.PathSeparator)
        .Any(folder => File.Exists(Path.Combine(folder, Encoder)) || File.Exists(Path.Combine(folder, $"{Encoder}.exe")));

    public static void Save(string path, double quality, params float[][] channels)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        // The last "-" makes the encoder read standard input.
        var start = new ProcessStartInfo(Encoder, ["-Q", "-s", "1", "-q", $"{quality}", "-o", path, "-"])
        {
            RedirectStandardInput = true,
        };
        using var encoder = Process.Start(start)!;
        // Disposing the writer flushes it and closes the pipe. Without that end of input the
        // encoder would go on reading and the wait below would not return.
        using (var wave = new BinaryWriter(new BufferedStream(encoder.StandardInput.BaseStream))) WriteWave(wave, channels);
        encoder.WaitForExit();
        if (encoder.ExitCode != 0) throw new IOException($"oggenc could not write {path}");
    }

    static void WriteWave(BinaryWriter wave, float[][] channels)
    {
        int count = channels.Length, bytes = channels[0].Length * count * 2;
        wave.Write("RIFF"u8);
        // What follows this field: 4 bytes of "WAVE", 24 of format, 8 of data header, then the
        // samples.
        wave.Write(36 + bytes);
        wave.Write("WAVEfmt "u8);
        wave.Write(16);
        wave.Write((short)1);
        wave.Write((short)count);
        wave.Write(Signal.Rate);
        wave.Write(Signal.Rate * count * 2);
        wave.Write((short)(count * 2));
        wave.Write((short)16);
        wave.Write("data"u8);
        wave.Write(bytes);
        // A fixed seed keeps the dither, and so the file, repeatable.
        var dither = new Rng(7);
        for (int i = 0; i < channels[0].Length; i++)
            foreach (var channel in channels)
            {
                double sample = channel[i] * short.MaxValue + dither.Next() - dither.Next();
                // Dither can push a full-scale sample past the range, where a bare cast could wrap
                // it to the opposite sign.
                wave.Write((short)Math.Clamp(Math.Round(sample), short.MinValue, short.MaxValue));
            }
    }
}
