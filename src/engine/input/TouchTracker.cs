namespace Korvan.Engine;

/// <summary>Turns finger events into the touches of each frame. A tap shorter than a frame begins in one and ends in the next.</summary>
internal sealed class TouchTracker
{
    private readonly List<Finger> fingers = [];

    public List<Touch> Touches { get; } = [];

    public void Report(int id, Vector2 position, TouchPhase phase)
    {
        if (phase == TouchPhase.Began)
        {
            Report(id, position, TouchPhase.Cancelled);
            fingers.Add(new Finger(id, position));
            return;
        }
        foreach (var finger in fingers)
        {
            if (finger.Id != id || finger.End != null)
                continue;
            finger.Position = position;
            if (phase is TouchPhase.Ended or TouchPhase.Cancelled)
                finger.End = phase;
        }
    }

    public void CancelAll()
    {
        foreach (var finger in fingers)
            finger.End ??= TouchPhase.Cancelled;
    }

    public void Advance()
    {
        Touches.Clear();
        for (int i = 0; i < fingers.Count; i++)
        {
            var touch = fingers[i].Advance();
            Touches.Add(touch);
            if (touch.IsOver)
                fingers.RemoveAt(i--);
        }
    }

    /// <summary>One finger, from its landing to its lifting.</summary>
    private sealed class Finger(int id, Vector2 start)
    {
        private Vector2 shownAt = start;
        private bool isNew = true;

        public int Id => id;
        public Vector2 Position { get; set; } = start;
        public TouchPhase? End { get; set; }

        public Touch Advance()
        {
            if (isNew)
            {
                isNew = false;
                return new Touch(id, shownAt, Vector2.Zero, TouchPhase.Began);
            }
            var delta = Position - shownAt;
            shownAt = Position;
            return new Touch(
                id,
                Position,
                delta,
                End ?? (delta == Vector2.Zero ? TouchPhase.Stationary : TouchPhase.Moved)
            );
        }
    }
}
