/*
 * Binds the generic reference to a nullable string, with StringVariable as its asset.
 */
namespace Trailvex.Client.Run;

public class StringReference : VariableReference<string?, StringVariable>;
