namespace Tools;

/// <summary>Throws an exception about once a second, to see how faults are reported.</summary>
public sealed class ExceptionDebuger : Component
{
    private int _updatesBeforeException;

    protected override void OnUpdate()
    {
        if (_updatesBeforeException-- > 0)
            return;

        _updatesBeforeException = 60;
        throw new TestException("test exception please ignore");
    }
}

public sealed class TestException : Exception
{
    public TestException() { }

    public TestException(string message) : base(message) { }
}
