namespace Trailvex.Client;

public class BoolReference : VariableReference<bool, BoolVariable>;
