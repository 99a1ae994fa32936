/*
 * Takes an expression tree apart until it reaches a method call and returns that call's method
 * without running it.
 */
using System.Linq.Expressions;
using System.Reflection;

namespace DynamicProxyImplementation;

public static class ExpressionHelper
{
    /// <summary>The method that is called, also within a lambda or a conversion.</summary>
    public static MethodInfo GetMethodCallExpressionMethodInfo(Expression exp)
    {
        ArgumentNullException.ThrowIfNull(exp);
        // For x => (object)x.Foo() the steps are lambda, Convert, then the call, which yields Foo.
        // ConvertChecked isn't unwrapped and throws.
        return exp switch
        {
            MethodCallExpression call => call.Method,
            LambdaExpression lambda => GetMethodCallExpressionMethodInfo(lambda.Body),
            UnaryExpression { NodeType: ExpressionType.Convert } conversion => GetMethodCallExpressionMethodInfo(conversion.Operand),
            _ => throw new ArgumentException("Neither a MethodCallExpression nor a LambdaExpression wrapped MethodCallExpression nor a ConvertExpression wrapped MethodCallExpression!"),
        };
    }
}
