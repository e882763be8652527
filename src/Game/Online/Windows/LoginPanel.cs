/*
 * Holds two sheets over a veil, one for the login and one for registration, of which Turn shows
 * exactly one. Log and Regis check the fields and pass them to the account manager only when no
 * fault is found; each is reached from its button and from submitting the last password field of
 * its sheet. ShowRegistered carries the new account name over to the login.
 */
namespace Canglan.Game.Online;

/// <summary>Where an account logs in, and where a new one is made.</summary>
public sealed class LoginPanel : WindowUI
{
    readonly TextInput
        loginTextid = new() { Name = "账号" }, loginP = new() { Name = "密码", IsSecret = true },
        nAme = new() { Name = "昵称" }, id = new() { Name = "新账号" },
        r_password = new() { Name = "新密码", IsSecret = true }, r_passward2 = new() { Name = "再写一遍", IsSecret = true };
    readonly Sheet login = new("登录账号") { Width = 620, Gap = 12 }, registerGo = new("注册账号") { Width = 620, Gap = 12 };

    public LoginPanel()
    {
        exitButton = new CloseButton();
        loginP.Submitted += _ => Start(Log);
        r_passward2.Submitted += _ => Start(Regis);
        login.With(
            new Text("账号"), loginTextid, new Text("密码"), loginP,
            new Row { Gap = Space.Buttons }.With(new PushButton("登录", Log) { IsMain = true }, new PushButton("注册", () => Turn(isNew: true))),
            exitButton);
        registerGo.With(
            new Text("昵称　2–10字"), nAme, new Text("账号　5–15位"), id, new Text("密码　7–20位"), r_password, new Text("再写一遍密码"), r_passward2,
            new Row { Gap = Space.Buttons }.With(new PushButton("注册", Regis) { IsMain = true }, new PushButton("返回", () => Turn(isNew: false))));
        this.With(new Veil(), login, registerGo);
        Turn(isNew: false);
    }

    static NetWorkPlyaerMgr Account => NetWorkPlyaerMgr.I;

    /// <summary>Back to the login, with the new account in its place.</summary>
    public void ShowRegistered()
    {
        (loginTextid.Content, loginP.Content) = (id.Content, "");
        Turn(isNew: false);
        // Comes after Turn, since the password field sits on the sheet that Turn has just made
        // active.
        Host.Current.Input.Focus(loginP);
    }

    protected override void OnEscape()
    {
        // From the registration, Escape only leads back to the login; the base behaviour is
        // reached from the login alone.
        if (registerGo.ActiveSelf) Turn(isNew: false);
        else base.OnEscape();
    }

    /// <summary>
    /// Only the three secret fields are emptied. The names stay, so the account name is still there
    /// when the window opens again.
    /// </summary>
    protected override void WindowClose() => loginP.Content = r_password.Content = r_passward2.Content = "";

    void Turn(bool isNew)
    {
        login.SetActive(!isNew);
        registerGo.SetActive(isNew);
    }

    async Task Log()
    {
        // Tests for empty fields only. The lengths asked for at registration are not applied here.
        if (loginTextid.Content == "") Account.ShowWarning("请填写用户名");
        else if (loginP.Content == "") Account.ShowWarning("请填写密码");
        else await Account.Log(loginTextid.Content, loginP.Content);
    }

    async Task Regis()
    {
        // Stops at the first fault, in the order of the fields, so one message is shown at a time.
        // The bounds are inclusive: a nickname of 2 or 10 passes, one of 1 or 11 does not. Length
        // counts UTF-16 units, so a character outside the basic plane counts as two.
        var fault = nAme.Content.Length is < 2 or > 10 ? "昵称错误,请输入2位以上10位以下"
            : id.Content.Length is < 5 or > 15 ? "账户名错误,请输入5位以上15位以下"
            : r_password.Content.Length is < 7 or > 20 ? "密码错误,请输入7位以上20位以下"
            : r_password.Content != r_passward2.Content ? "密码输入错误,请检查"
            : "";
        if (fault != "") Account.ShowWarning(fault);
        else await Account.Regis(nAme.Content, id.Content, r_password.Content);
    }
}
