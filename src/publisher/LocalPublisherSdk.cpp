#include "publisher/LocalPublisherSdk.hpp"

#include "engine/storage/Files.hpp"
#include "engine/storage/Preferences.hpp"

#include <fmt/core.h>

namespace Publisher {

using namespace engine;

namespace {

constexpr const char* ratePopupShown = "RatePopupShown";

std::string LinkTo(const std::string& page) {
    if (page.empty() || page.find("://") != std::string::npos)
        return page;
    std::string link = "file://";
    for (const char letter : std::filesystem::absolute(ContentFolder() / page).string())
        link +=
            std::string_view("%#?").contains(letter) ? fmt::format("%{:02X}", letter) : std::string{letter};
    return link;
}

}

int LocalPublisherSdk::RemoteValue(const std::string& name) const {
    if (const auto value = _values.find(name); value != _values.end())
        return value->second;
    const auto value = _config->RemoteValues.find(name);
    return value == _config->RemoteValues.end() ? 0 : value->second;
}

void LocalPublisherSdk::TrackEvent(const std::string& name, const std::string& text) {
    constexpr std::size_t limit = 1'000'000;
    AppendLine(DataFolder() / "events.log", name + '\t' + text, limit);
}

void LocalPublisherSdk::TrackLevelCompleted(int level, int score) {
    TrackEvent("level_completed", std::to_string(level) + " " + std::to_string(score));
}

void LocalPublisherSdk::TrackTutorialStep(const std::string& tutorial, const std::string& step) {
    TrackEvent("tutorial_step", step.empty() ? tutorial : tutorial + " " + step);
}

LocalPublisherSdk::LocalPublisherSdk() : _wasRatePopupShown(Preferences::Has(ratePopupShown)) {}

void LocalPublisherSdk::ShowRatePopup(int stars) {
    TrackEvent("rating", std::to_string(stars));
    _wasRatePopupShown = true;
    Preferences::Set(ratePopupShown, "1");
}

void LocalPublisherSdk::OpenSupportPage(const std::string& placement) {
    TrackEvent("support_page", placement);
    if (IDesktop* desktop = _desktop.Find())
        desktop->OpenLink(LinkTo(_config->SupportPage));
}

std::string LocalPublisherSdk::PrivacyPolicyLink() const { return LinkTo(_config->PrivacyPolicy); }

}
