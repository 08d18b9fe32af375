using System.Runtime.InteropServices;

namespace Engine2D;

/// <summary>
/// Tracks which colliders touch, and sends enter, stay and exit events to their objects. Events are sent after all movement, so
/// handlers may safely deactivate, destroy or move anything.
/// </summary>
internal static class Contacts
{
    /// <summary>Shapes this close count as touching. A blocked body rests nearer than that.</summary>
    private const float Reach = 0.01f;

    private static readonly Dictionary<long, Pair> Pairs = [];
    private static readonly List<Collider> Checked = [];
    private static readonly List<(Pair Pair, Change Change)> News = [];
    private static int _step;

    private enum Change
    {
        Entered,
        Stayed,
        Exited,
    }

    /// <summary>Queues the collider for a contact check in the next update.</summary>
    public static void Check(Collider collider)
    {
        if (collider.CheckedInStep == _step + 1)
            return;

        collider.CheckedInStep = _step + 1;
        Checked.Add(collider);
    }

    /// <summary>Compares the contacts with those of the last step. Only colliders that changed are checked.</summary>
    public static void Update()
    {
        _step++;
        foreach (var pair in Pairs.Values)
            if (pair.IsOutdated)
                End(pair);

        foreach (var collider in Checked)
            foreach (var piece in collider.Pieces)
                if (piece.Slot >= 0)
                    Touch(piece);

        foreach (var pair in Pairs.Values)
        {
            if (pair.BeganInStep == _step)
                continue;

            if (pair.SeenInStep == _step || (pair.A.CheckedInStep != _step && pair.B.CheckedInStep != _step))
                News.Add((pair, Change.Stayed));
            else
                End(pair);
        }

        Checked.Clear();
    }

    public static void Publish()
    {
        for (var i = 0; i < News.Count; i++)
        {
            var (pair, change) = News[i];
            if (change != Change.Exited && pair.IsOutdated)
            {
                // An earlier handler removed one of the two, so no event is sent for this pair.
                if (change == Change.Entered)
                    Pairs.Remove(pair.Key);
                continue;
            }

            Tell(change, pair.BodyA, new Contact(pair.A, pair.B, pair.IsTrigger));
            Tell(change, pair.BodyB, new Contact(pair.B, pair.A, pair.IsTrigger));
        }

        News.Clear();
    }

    public static void Reset()
    {
        Pairs.Clear();
        Checked.Clear();
        News.Clear();
    }

    private static void Touch(Piece piece)
    {
        var reach = new Vector2(Reach);
        foreach (var other in PhysicsWorld.Find(piece.Min - reach, piece.Max + reach))
            if (piece.Collider.CanMeet(other.Collider) && Outline.Distance(piece, other) <= Reach)
                Begin(piece.Collider, other.Collider);
    }

    private static void Begin(Collider a, Collider b)
    {
        if (a.Appearance > b.Appearance)
            (a, b) = (b, a);

        ref var pair = ref CollectionsMarshal.GetValueRefOrAddDefault(Pairs, Pair.KeyOf(a, b), out var isKnown);
        if (!isKnown)
        {
            pair = new Pair(a, b, _step);
            News.Add((pair, Change.Entered));
        }

        pair.SeenInStep = _step;
    }

    private static void End(in Pair pair)
    {
        Pairs.Remove(pair.Key);
        News.Add((pair, Change.Exited));
    }

    /// <summary>Notifies both the collider's object and its body's object.</summary>
    private static void Tell(Change change, Body? body, Contact contact)
    {
        Tell(change, contact.Own.Object, contact);
        if (body != null && body.Object != contact.Own.Object)
            Tell(change, body.Object, contact);
    }

    private static void Tell(Change change, SceneObject sceneObject, Contact contact)
    {
        var listeners = Steps.Rent();
        var components = sceneObject.Components;
        for (var i = 0; i < components.Count; i++)
            if ((components[i].Kinds & StepKinds.Contacts) != 0)
                listeners.Add(components[i]);

        foreach (var listener in listeners)
        {
            if (listener.IsDestroyed)
                continue;

            switch (change)
            {
                case Change.Entered:
                    Steps.Guard(listener, contact, static (component, contact) => component.RunContactEntered(contact));
                    break;
                case Change.Stayed:
                    Steps.Guard(listener, contact, static (component, contact) => component.RunContactStayed(contact));
                    break;
                default:
                    Steps.Guard(listener, contact, static (component, contact) => component.RunContactExited(contact));
                    break;
            }
        }

        Steps.Return(listeners);
    }

    /// <summary>Two touching colliders, with their state when the contact began.</summary>
    private struct Pair(Collider a, Collider b, int step)
    {
        public readonly Collider A = a;
        public readonly Collider B = b;
        public readonly Body? BodyA = a.Body;
        public readonly Body? BodyB = b.Body;
        public readonly bool IsTrigger = a.IsTrigger || b.IsTrigger;
        public readonly long Key = KeyOf(a, b);
        public readonly int BeganInStep = step;
        public int SeenInStep = step;

        /// <summary>True once either collider has left the world or changed its body or trigger flag.</summary>
        public readonly bool IsOutdated =>
            Key != KeyOf(A, B) || A.Body != BodyA || B.Body != BodyB || IsTrigger != (A.IsTrigger || B.IsTrigger);

        public static long KeyOf(Collider a, Collider b) => ((long)a.Appearance << 32) | (uint)b.Appearance;
    }
}
