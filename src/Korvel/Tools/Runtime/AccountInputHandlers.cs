namespace Tools;

/// <summary>Takes the e-mail address that a player types and tells what is wrong with it.</summary>
public interface IEmailInputHandler
{
    string Email { get; }

    ReadOnlyReactiveValue<string> EmailProperty { get; }

    /// <summary>Empty while nothing is wrong.</summary>
    ReadOnlyReactiveValue<string> EmailError { get; }

    void SetEmail(string email);
}

/// <summary>Takes the password that a player types and tells what is wrong with it.</summary>
public interface IPasswordInputHandler
{
    string Password { get; }

    ReadOnlyReactiveValue<string> PasswordProperty { get; }

    /// <summary>Empty while nothing is wrong.</summary>
    ReadOnlyReactiveValue<string> PasswordError { get; }

    void SetPassword(string password);
}
