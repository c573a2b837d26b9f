namespace Trailvex.Client.Utility;

/// <inheritdoc/>
public abstract class EngineSerializedDictionary<T1, T2> : SerializedDictionary<T1, T2> where T1 : notnull;
