/*
 * Answers the publisher's calls without a network service behind them. The tracking calls defined
 * here boil down to TrackEvent with an event name and one text, so a new kind of event needs no
 * storage of its own. Settings come from the config, while values set at run time are kept apart
 * in _values.
 */
#pragma once

#include "engine/config/Config.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/window/Desktop.hpp"
#include "publisher/IPublisherSdk.hpp"

#include <map>

namespace Publisher {

struct PublisherConfig {
    static constexpr const char* FileName = "publisher/PublisherConfig";

    std::map<std::string, int> RemoteValues;
    // Links, or files below the content folder.
    std::string SupportPage;
    std::string PrivacyPolicy;
    bool IsConsentRequired = false;
};
// A field added to the struct has to be added here too, or code that walks the described members
// won't see it.
BOOST_DESCRIBE_STRUCT(PublisherConfig, (), (RemoteValues, SupportPage, PrivacyPolicy, IsConsentRequired))

// Stands in where no publisher is: the remote values come from a settings file, events go to a file beside
// the player's data.
class LocalPublisherSdk final : public engine::Object, public IPublisherSdk {
public:
    LocalPublisherSdk();
    // Loads nothing and connects to nothing, so IsInitialized turns true at once.
    void Initialize() override { _isInitialized = true; }
    bool IsInitialized() const override { return _isInitialized; }
    void HideBanner() override {}
    int RemoteValue(const std::string& name) const override;
    // Holds over the settings file, for this run.
    void SetRemoteValue(const std::string& name, int value) { _values[name] = value; }

    void TrackEvent(const std::string& name, const std::string& text) override;
    void TrackLevelStarted(int level) override { TrackEvent("level_started", std::to_string(level)); }
    void TrackLevelCompleted(int level, int score) override;
    void TrackTutorialStep(const std::string& tutorial, const std::string& step) override;
    void TrackTutorialCompleted() override { TrackEvent("tutorial_completed", ""); }
    void TrackApplicationLoaded() override { TrackEvent("application_loaded", ""); }
    void TrackPurchase(const std::string& productId) override { TrackEvent("purchase", productId); }

    bool WasRatePopupShown() const override { return _wasRatePopupShown; }
    void ShowRatePopup(int stars) override;
    void OpenSupportPage(const std::string& placement) override;
    // Holds a value at all times here, though the interface also allows for no answer.
    std::optional<bool> IsConsentRequired() const override { return _config->IsConsentRequired; }
    // Leaves a record only: IsConsentRequired goes on answering from the config.
    void RevokeConsent() override { TrackEvent("consent_revoked", ""); }
    std::string PrivacyPolicyLink() const override;

private:
    engine::Config<PublisherConfig> _config;
    engine::Inject<engine::IDesktop> _desktop;
    std::map<std::string, int> _values;
    bool _isInitialized = false;
    // Has no default here, unlike _isInitialized, so the constructor has to set it before
    // WasRatePopupShown reads it.
    bool _wasRatePopupShown;
};

}
