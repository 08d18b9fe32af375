namespace ErrorSystem;

/// <summary>A request needs the network, and there is none.</summary>
public sealed class NoInternetException() : Exception("NoInternet");
