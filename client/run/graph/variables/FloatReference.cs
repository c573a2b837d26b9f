/*
 * Binds the generic reference to float, with FloatVariable as its asset.
 */
namespace Trailvex.Client.Run;

public class FloatReference : VariableReference<float, FloatVariable>;
