namespace UITools;

public static class TMPDropdownExtensions
{
    /// <summary>The value at the time of the subscription, then each new one.</summary>
    public static Observable<int> OnValueChangedAsObservable(this Dropdown dropdown) =>
        Observable.Defer(() => dropdown.Changed.Prepend(dropdown.Value));
}
