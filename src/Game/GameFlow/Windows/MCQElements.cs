namespace Canglan.Game.GameFlow;

/// <summary>A question as it is authored.</summary>
public sealed class Question
{
    /// From 1.
    public int mcqIndex;

    /// The scene on its scroll, and what is seen of it.
    public string picture = "";
    public Focus focus;

    /// Seconds between two columns, and until one is all there.
    public double interval, fadeInTime;

    /// The columns of its text, and its answers.
    public List<string> sequences = [], btns = [];

    /// The middle, as shares of the scene, and how large that is shown.
    public record struct Focus
    {
        public float x, y, scale;
    }
}

/// <summary>One question on the scroll: a column after the other, then the answers.</summary>
public sealed class MCQElements : Panel
{
    const float FirstColumn = 226, ColumnWidth = 76;

    static readonly TextStyle story = TextStyle.Lead with { Size = 36 }, reply = TextStyle.Lead with { Size = 30 };

    readonly Question question;
    readonly Vignette picture;
    readonly List<Control> sequences = [];
    readonly Column btns = new() { Left = 96, Top = 168, Width = 620, Gap = 42 };
    Answer<int> answer = new();

    public MCQElements(Question question)
    {
        this.question = question;
        picture = new(question.picture, question.focus);
        var number = new UprightText($"其{NumberToChinese.ConvertToChinese(Number)}", TextStyle.Title, spacing: 0.2f);
        (number.Right, number.Top, number.Color) = (116, 74, Palette.Cinnabar);
        foreach (var text in question.sequences)
            sequences.Add(new UprightText(text, story) { Right = FirstColumn + sequences.Count * ColumnWidth, Top = 80 });
        foreach (var (i, text) in question.btns.Index())
            btns.Add(new OptionButton(i + 1, text, () => answer.Give(i + 1), reply) { Height = 104 });

        IgnoresLayout = true;
        Fill();
        SetActive(false);
        this.With([picture, number, .. sequences, btns]);
    }

    public int Number => question.mcqIndex;

    /// <summary>Gives the option that was chosen, from 1. Nothing can be chosen before all is there.</summary>
    public async Task<int> Ask()
    {
        answer = new();
        btns.SetActive(false);
        foreach (var column in sequences) column.Opacity = 0;
        SetActive(true);
        picture.Appear();
        foreach (var column in sequences)
        {
            await Wait.RealSeconds(question.interval);
            _ = column.FadeTo(1, question.fadeInTime);
        }
        await Wait.RealSeconds(question.interval);
        btns.SetActive(true);
        _ = btns.Enter(question.fadeInTime);
        var option = await answer;
        SetActive(false);
        return option;
    }

    /// <summary>A part of a scene that runs out into the paper on all sides.</summary>
    sealed class Vignette : Control
    {
        const double AppearTime = 1.2;

        readonly Sprite scene;
        readonly Question.Focus focus;

        public Vignette(string picture, Question.Focus focus)
        {
            (scene, this.focus) = (Host.Current.Resources.Sprite("scenes/" + picture)!, focus);
            (Left, Top, Width, Height) = (640, 80, 470, 620);
        }

        public void Appear()
        {
            Opacity = 0;
            this.FadeTo(1, AppearTime);
        }

        protected override void Draw(Painter painter)
        {
            if (scene.Picture is not { } image) return;
            painter.Kept((typeof(Vignette), scene), SKRect.Create(Size), (canvas, size) =>
            {
                var scale = focus.scale * painter.Scale;
                var (width, height) = (image.Width * scale, image.Height * scale);
                var place = SKRect.Create(size.Width / 2f - width * focus.x, size.Height / 2f - height * focus.y, width, height);
                canvas.DrawResized(image, place);
                place.Intersect(SKRect.Create(size));
                Fade(canvas, new(place.Left, 0), new(place.Right, 0));
                Fade(canvas, new(0, place.Top), new(0, place.Bottom));
            });
        }

        static void Fade(SKCanvas canvas, SKPoint from, SKPoint to)
        {
            const float Edge = 0.28f;
            var (none, all) = (SKColors.Transparent, SKColors.Black);
            using var shader = SKShader.CreateLinearGradient(
                from, to, [none, all, all, none], [0, Edge, 1 - Edge, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
            canvas.DrawPaint(paint);
        }
    }
}
