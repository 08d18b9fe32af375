namespace Engine2D;

/// <summary>
/// Lets the player choose another control for an action. While it listens no action hears the devices; otherwise the key
/// that becomes "back" would already go back.
/// </summary>
public sealed class Rebinding : IDisposable
{
    /// <summary>Seconds in which a better control may still come, because a stick is seldom pushed straight.</summary>
    private const double Settling = 0.05;

    private static readonly List<Rebinding> Running = [];
    private static readonly List<Rebinding> Updating = [];

    private readonly InputAction _action;
    private readonly InputBinding _binding;
    private readonly string _matchPath;
    private readonly Func<InputControl, CandidateAnswer> _judge;
    private readonly Observer<InputBinding> _observer;
    private InputControl? _best;
    private float _bestValue;
    private double _settledAt;

    private Rebinding(
        InputAction action, InputBinding binding, string matchPath, Func<InputControl, CandidateAnswer> judge, Observer<InputBinding> observer) =>
        (_action, _binding, _matchPath, _judge, _observer) = (action, binding, matchPath, judge, observer);

    internal static bool IsListening { get; private set; }

    /// <summary>
    /// Listens from the subscription on, for controls that the path matches, and asks about each. The chosen one overrides
    /// the action's first binding in the scheme: the stream gives that binding and completes. When the player cancels, or
    /// the scheme has no binding to change, it completes without a value.
    /// </summary>
    public static Observable<InputBinding> Listen(
        InputAction action, string scheme, string matchPath, Func<InputControl, CandidateAnswer> judge) =>
        Observable.Create<InputBinding>(observer =>
        {
            if (action.Bindings.FirstOrDefault(binding => binding.Scheme == scheme) is not { } binding)
            {
                observer.OnCompleted();
                return Disposable.Empty;
            }

            var rebinding = new Rebinding(action, binding, matchPath, judge, observer);
            Running.Add(rebinding);
            return rebinding;
        });

    /// <summary>Stops listening and changes nothing.</summary>
    public void Dispose() => Running.Remove(this);

    internal static void UpdateAll()
    {
        IsListening = Running.Count > 0;
        if (!IsListening)
            return;

        Updating.Clear();
        Updating.AddRange(Running);
        foreach (var rebinding in Updating)
            rebinding.Update();
    }

    internal static void Reset()
    {
        while (Running.Count > 0)
            Running[^1].End(Result.Success);
        IsListening = false;
    }

    private void Update()
    {
        foreach (var device in Input.Devices)
            foreach (var control in device.Controls)
                if (control.PressedThisFrame && Fits(control) && ControlPath.Matches(_matchPath, control) && !Consider(control))
                    return;

        if (_best == null || Time.Unscaled < _settledAt)
            return;

        _binding.Override = _best.Path;
        Running.Remove(this);
        _observer.OnNext(_binding);
        _observer.OnCompleted();
    }

    /// <summary>A direction needs a whole stick, a button anything that can be pressed.</summary>
    private bool Fits(InputControl control) => control.Kind == ControlKind.Stick == (_action.Kind == ActionKind.Direction);

    /// <summary>False when that was the end.</summary>
    private bool Consider(InputControl control)
    {
        var value = control.Value.Length();
        if (_best != null && value <= _bestValue)
            return true;

        try
        {
            var answer = _judge(control);
            if (answer == CandidateAnswer.Cancel)
                End(Result.Success);
            else if (answer == CandidateAnswer.Take)
                (_best, _bestValue, _settledAt) = (control, value, Time.Unscaled + Settling);
        }
        catch (Exception fault)
        {
            End(Result.Failure(fault));
        }

        return Running.Contains(this);
    }

    private void End(Result result)
    {
        Running.Remove(this);
        _observer.OnCompleted(result);
    }
}

/// <summary>What becomes of a control that the player pressed for an action.</summary>
public enum CandidateAnswer
{
    Take,

    /// <summary>Go on listening for another one.</summary>
    Refuse,

    Cancel,
}
