namespace Trailvex.Client;

public class FloatReference : VariableReference<float, FloatVariable>;
