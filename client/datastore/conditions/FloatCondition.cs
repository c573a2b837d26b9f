namespace Trailvex.Client;

public class FloatCondition : NumberCondition<float>;
