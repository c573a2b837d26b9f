namespace Trailvex.Client.Datastore;

/// <summary>A subscriber's handler, which identifies the subscription, and the call that passes it the node's value.</summary>
internal readonly record struct DataListener(Delegate Handler, Action Notify);
