/*
 * Load begins at Unloaded, the zero default, and ends in Loaded or LoadFailed.
 */
namespace Trailvex.Engine;

public enum BankLoadState { Unloaded, WaitingForInitBankToLoad, Loading, Loaded, LoadFailed }
