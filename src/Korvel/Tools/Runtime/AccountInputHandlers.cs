namespace Tools;

/// <summary>Receives and validates a typed e-mail address.</summary>
public interface IEmailInputHandler
{
    string Email { get; }

    ReadOnlyReactiveValue<string> EmailProperty { get; }

    /// <summary>Empty while nothing is wrong.</summary>
    ReadOnlyReactiveValue<string> EmailError { get; }

    void SetEmail(string email);
}

/// <summary>Receives and validates a typed password.</summary>
public interface IPasswordInputHandler
{
    string Password { get; }

    ReadOnlyReactiveValue<string> PasswordProperty { get; }

    /// <summary>Empty while nothing is wrong.</summary>
    ReadOnlyReactiveValue<string> PasswordError { get; }

    void SetPassword(string password);
}
