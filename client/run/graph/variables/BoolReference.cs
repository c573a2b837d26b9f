/*
 * Binds the generic reference to bool, with BoolVariable as its asset.
 */
namespace Trailvex.Client.Run;

public class BoolReference : VariableReference<bool, BoolVariable>;
