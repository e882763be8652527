namespace Canglan.Studio.Sound;

/// From beats to seconds. Loops keep strict time; other pieces go forward within a phrase and rest at its ends.
sealed class Tempo
{
    const double Step = 0.25;   // beats between two marks
    readonly List<double> seconds = [0];

    /// The sections in the order of the form, with the beat on which each begins.
    public readonly List<(string Name, double Beat)> Sections = [];

    public Tempo(Score score)
    {
        double start = 0;
        foreach (string name in score.Form)
        {
            bool silent = name == ".";   // one bar of silence
            double beats = silent ? score.Beats : score.Lengths[name];
            if (!silent) Sections.Add((name, start));
            for (double beat = 0; beat < beats - 1e-9; beat += Step)
            {
                double pace = score.Loop || silent ? 1 : Pace(score, beat, beats);
                seconds.Add(seconds[^1] + Step * 60 / score.Tempo / pace);
            }
            start += beats;
        }
    }

    public double Length => seconds[^1];

    public double At(double beat)
    {
        int i = Math.Clamp((int)(beat / Step), 0, seconds.Count - 2);
        return seconds[i] + (seconds[i + 1] - seconds[i]) * (beat - i * Step) / Step;
    }

    static double Pace(Score score, double beat, double beats)
    {
        double phrase = beat / (4 * score.Beats) % 1, left = beats - beat;
        double pace = 1 + score.Rubato * (Math.Sin(Math.PI * phrase) - 0.5);
        return left <= score.Beats ? pace * (1 - 2.2 * score.Rubato * (1 - left / score.Beats)) : pace;
    }
}
