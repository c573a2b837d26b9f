namespace Trailvex.Client;

public class StringReference : VariableReference<string?, StringVariable>;
