#include "MenuGame.hpp"
#include "ui/settings/SettingsPanelPresenter.hpp"

#include <fstream>

using namespace engine;
using Global::PanelName;
using testing::EndsWith;
using testing::HasSubstr;

namespace {

class Scenarios final : public Object, public Ui::ISinglePanelScenarioService {
public:
    Task<> OpenPanel(PanelName) override { return {}; }
    Task<> OpenPanelWithoutInputCheck(PanelName panelName) override {
        Opened = panelName;
        return {};
    }
    Task<> WaitForLast(CancellationToken) override { return {}; }

    std::optional<PanelName> Opened;
};

class Settings : public MenuGame {
protected:
    Settings() {
        Game.GetScope().Bind<Scenarios, Ui::ISinglePanelScenarioService>();
        Await(Get<BackEnd::INakamaService>().Initialize({}));
        Get<Publisher::IPublisherSdk>().Initialize();
    }
    Ref<Ui::SettingsPanel> OpenPanel() {
        return Open<Ui::SettingsPanelPresenter>(PanelName::SettingsPanel)->Panel();
    }
    static bool IsOn(const Ref<Presentation::ToggleViewMonoComponent>& toggle) {
        return toggle->Holder().Child("On")->IsActiveItself();
    }
};

}

TEST_F(Settings, SwitchMusicAndSounds) {
    auto& sounds = Get<TestSounds>();
    sounds.IsMusicMuted = true;
    const auto panel = OpenPanel();
    EXPECT_FALSE(IsOn(panel->MusicToggle));
    EXPECT_TRUE(IsOn(panel->SoundsToggle));
    panel->MusicToggle->Button().Click();
    panel->SoundsToggle->Button().Click();
    EXPECT_FALSE(sounds.IsMusicMuted);
    EXPECT_TRUE(sounds.AreSoundsMuted);
    EXPECT_TRUE(IsOn(panel->MusicToggle));
    EXPECT_FALSE(IsOn(panel->SoundsToggle));
    for (const auto& toggle : {panel->VibrationToggle, panel->NotificationToggle}) {
        EXPECT_FALSE(IsOn(toggle));
        EXPECT_FALSE(toggle->Button().CanBeTapped());
    }
}

TEST_F(Settings, CopyTheAccountId) {
    const std::string id = Get<BackEnd::INakamaService>().Profile().Account.UserId;
    ASSERT_FALSE(id.empty());
    const auto panel = OpenPanel();
    Log.Errors.clear(); // it has a feature's part too
    const Text& shown = *panel->AccountId;
    EXPECT_EQ(shown.GetText(), "Account ID:\n" + id);
    panel->CopyAccountIdText->Click();
    EXPECT_EQ(Get<TestDesktop>().Copied, id);
    Run(1.9);
    EXPECT_EQ(shown.GetText(), "Copy in buffer");
    Run(0.2);
    EXPECT_EQ(shown.GetText(), "Account ID:\n" + id);

    panel->CopyAccountIdText->Click();
    Panels.HidePanelForce(PanelName::SettingsPanel);
    Run(3);
    EXPECT_TRUE(Log.Errors.empty());
}

TEST_F(Settings, OpenThePublishersPages) {
    const auto panel = OpenPanel();
    EXPECT_FALSE(panel->WithdrawConsentButton->Holder().IsActive());
    panel->PrivacyPolicyButton->Click();
    EXPECT_THAT(Get<TestDesktop>().Opened, EndsWith("/content/pages/privacy.html"));
    panel->SupportButton->Click();
    EXPECT_THAT(Get<TestDesktop>().Opened, EndsWith("/content/pages/support.html"));
    EXPECT_FALSE(Get<Scenarios>().Opened);

    Get<Publisher::LocalPublisherSdk>().SetRemoteValue("debug_enabled", 1);
    panel->SupportButton->Click();
    EXPECT_EQ(Get<Scenarios>().Opened, PanelName::DebugPanel);
}

TEST_F(Settings, OfferToWithdrawConsentWhereItIsAsked) {
    Config<Publisher::PublisherConfig>::Replace({.IsConsentRequired = true});
    const auto panel = OpenPanel();
    ConfigFile::Clear();
    ASSERT_TRUE(panel->WithdrawConsentButton->Holder().IsActive());
    panel->WithdrawConsentButton->Click();
    std::ifstream events(DataFolder() / "events.log");
    const std::string text(std::istreambuf_iterator<char>(events), {});
    EXPECT_THAT(text, HasSubstr("consent_revoked"));
}
