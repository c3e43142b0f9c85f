#pragma once

#include "engine/tasks/Task.hpp"

#include <optional>
#include <string>

namespace Publisher {

// What the game uses of its publisher's services: settings that are changed from afar, analytics, and a few
// pages.
class IPublisherSdk {
public:
    virtual ~IPublisherSdk() = default;
    virtual void Initialize() = 0;
    virtual bool IsInitialized() const = 0;
    virtual void HideBanner() = 0;
    // A number of the remote configuration; 0 when there is none.
    virtual int RemoteValue(const std::string& name) const = 0;

    virtual void TrackEvent(const std::string& name, const std::string& text) = 0;
    virtual void TrackLevelStarted(int level) = 0;
    virtual void TrackLevelCompleted(int level, int score) = 0;
    virtual void TrackTutorialStep(const std::string& tutorial, const std::string& step) = 0;
    virtual void TrackTutorialCompleted() = 0;
    virtual void TrackApplicationLoaded() = 0;
    virtual void TrackPurchase(const std::string& productId) = 0;

    virtual bool WasRatePopupShown() const = 0;
    // With the stars that the player has given; 0 when he gave none.
    virtual void ShowRatePopup(int stars) = 0;
    virtual void OpenSupportPage(const std::string& placement) = 0;
    // Unknown until the services have found out.
    virtual std::optional<bool> IsConsentRequired() const = 0;
    virtual void RevokeConsent() = 0;
    virtual std::string PrivacyPolicyLink() const = 0;
};

// Whether this installation is a tester's.
class GameDebugService {
public:
    static bool DebugEnabled(const IPublisherSdk& sdk) {
        return sdk.IsInitialized() && sdk.RemoteValue("debug_enabled") != 0;
    }
};

}
