namespace Trailvex.Client;

public class IntReference : VariableReference<int, IntVariable>;
