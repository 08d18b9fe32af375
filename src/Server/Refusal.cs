/*
 * Carries a failed check out of a call as an exception with a protocol code, a message and a
 * matching HTTP status. Thrown inside Database.Together, it also rolls the transaction back.
 */
using System.Diagnostics.CodeAnalysis;

namespace Server;

/// <summary>Rejects a call; the client receives its code and message.</summary>
public sealed class Refusal(ErrorCode code, string message) : Exception(message)
{
    public ErrorCode Code => code;

    /// <summary>
    /// Codes not listed here give 400, so AccountNotFound is a 400 and not a 404. Add a case when a
    /// new code needs another status.
    /// </summary>
    public int HttpStatus => code switch
    {
        ErrorCode.NotAuthenticated => StatusCodes.Status401Unauthorized,
        ErrorCode.NotAuthorized => StatusCodes.Status403Forbidden,
        ErrorCode.APIClientRequestRateLimitExceeded => StatusCodes.Status429TooManyRequests,
        ErrorCode.ServiceUnavailable => StatusCodes.Status503ServiceUnavailable,
        _ => StatusCodes.Status400BadRequest,
    };

    /// <summary>Throws an invalid-parameters refusal unless the condition holds.</summary>
    public static void Unless([DoesNotReturnIf(false)] bool condition, string message)
    {
        // The attribute on the condition tells the compiler that it holds after the call, so
        // callers can use a value tested there without another null check.
        if (!condition)
            throw new Refusal(ErrorCode.InvalidParams, message);
    }
}

/// <summary>Names and numbers are those of the protocol.</summary>
public enum ErrorCode
{
    /// <summary>
    /// The numbers are set explicitly, so reordering the members does not change them.
    /// </summary>
    InvalidParams = 1000,
    AccountNotFound = 1001,
    InvalidTitleId = 1004,
    InvalidEmailAddress = 1005,
    EmailAddressNotAvailable = 1006,
    InvalidPassword = 1008,
    UsernameNotAvailable = 1009,
    AccountAlreadyLinked = 1011,
    NotAuthenticated = 1074,
    NotAuthorized = 1089,
    ServiceUnavailable = 1123,
    InvalidEmailOrPassword = 1142,
    APIClientRequestRateLimitExceeded = 1199,
    EntityFileOperationPending = 1350,
    EntityProfileVersionMismatch = 1352,
}
