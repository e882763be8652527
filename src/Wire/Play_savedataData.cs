namespace Canglan.Wire;

/// <summary>One item of an account's store.</summary>
public sealed record Play_savedataData(int ItemKey, int Amount);
