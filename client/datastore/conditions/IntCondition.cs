namespace Trailvex.Client;

public class IntCondition : NumberCondition<int>;
