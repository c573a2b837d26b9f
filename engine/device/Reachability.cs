/*
 * Kinds of connection; StandInAds refuses to load an ad on None.
 */
namespace Trailvex.Engine;

public enum Reachability { None, Carrier, Local }
