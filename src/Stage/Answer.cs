namespace Canglan.Stage;

/// <summary>
/// A question's one answer: whoever asked awaits it, whoever knows it gives it. Only the first answer counts.
/// The asker goes on in the main loop, never inside the click that answered.
/// </summary>
public sealed class Answer<T>
{
    readonly List<Waiter> waiting = [];
    T value = default!;

    public bool IsGiven { get; private set; }

    public bool Give(T answer)
    {
        if (IsGiven) return false;
        (IsGiven, value) = (true, answer);
        foreach (var waiter in waiting) Host.Current.Loop.Post(waiter.Resume);
        waiting.Clear();
        return true;
    }

    public Awaiter GetAwaiter() => new(this);

    public readonly struct Awaiter : System.Runtime.CompilerServices.ICriticalNotifyCompletion
    {
        readonly Answer<T> answer;
        readonly Waiter waiter = new();

        internal Awaiter(Answer<T> answer)
        {
            this.answer = answer;
            if (answer.IsGiven) Host.Current.Loop.Post(waiter.Resume);
            else answer.waiting.Add(waiter);
        }

        public bool IsCompleted => false;

        public void OnCompleted(Action action) => waiter.OnCompleted(action);

        public void UnsafeOnCompleted(Action action) => waiter.UnsafeOnCompleted(action);

        public T GetResult()
        {
            waiter.GetResult();
            return answer.value;
        }
    }
}
