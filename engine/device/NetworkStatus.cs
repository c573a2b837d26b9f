/*
 * Values of INetwork.Status; Offline comes first and is therefore the default.
 */
namespace Trailvex.Engine;

public enum NetworkStatus { Offline, PendingVerification, Error, Mismatch, Verified }
