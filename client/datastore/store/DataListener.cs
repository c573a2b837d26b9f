namespace Trailvex.Client.Datastore;

/// <summary>A subscriber's own handler, by which it is found again, and the call that brings it the node's value.</summary>
internal readonly record struct DataListener(Delegate Handler, Action Notify);
