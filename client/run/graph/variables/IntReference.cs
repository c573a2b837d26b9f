/*
 * Binds the generic reference to int, with IntVariable as its asset.
 */
namespace Trailvex.Client.Run;

public class IntReference : VariableReference<int, IntVariable>;
