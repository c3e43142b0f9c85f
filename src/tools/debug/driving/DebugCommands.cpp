#include "tools/debug/driving/DebugCommands.hpp"

#include "publisher/IPublisherSdk.hpp"
#include "tools/debug/DebugButton.hpp"
#include "tools/debug/tabs/AllTabs.hpp"

namespace Tools {

using namespace engine;
using Driving::DriveError;
using Words = Driving::Driver::Words;

namespace {

struct Offer {
    std::string Name; // "Events/Tournament/Addstars"
    Share<IDebugTab> Tab;
    std::vector<DebugInput> Inputs;
    DebugAction Action;
};

std::vector<Offer> AllOffers(Scope& project) {
    std::vector<Offer> offers;
    for (const NamedDebugTab& tab : AllTabs(project))
        for (const DebugSection& section : tab.Tab->Sections())
            for (const DebugAction& action : section.Actions)
                offers.push_back({tab.Name + "/" + NameFrom(section.Title) + "/" + NameFrom(action.Label),
                                  tab.Tab, section.Inputs, action});
    return offers;
}

std::string ListOf(const std::vector<Offer>& offers) {
    std::string list;
    for (const Offer& offer : offers) {
        list += (list.empty() ? "" : "\n") + offer.Name;
        for (const DebugInput& input : offer.Inputs)
            list += " " + NameFrom(input.Label);
    }
    return list;
}

Task<> Take(Offer offer, DebugValues values) { co_await offer.Action.Run(std::move(values)); }

}

void AddDebugCommands(Driving::Driver& driver, std::function<Scope&()> project) {
    driver.Add(
        "tester [NAME [NUMBER ...]]: what the debug panel offers, or does it, such as: tester Addstars 25000",
        [project](Words words) {
            if (!Publisher::GameDebugService::DebugEnabled(project().Get<Publisher::IPublisherSdk>()))
                throw DriveError("only testers can do this: setting debug_enabled 1");
            const std::vector<Offer> offers = AllOffers(project());
            if (words.empty())
                return ListOf(offers);
            const auto offer = std::ranges::find_if(
                offers, [&](const Offer& each) { return ("/" + each.Name).ends_with("/" + words[0]); });
            if (offer == offers.end())
                throw DriveError("the debug panel doesn't offer " + words[0]);
            DebugValues values;
            for (const DebugInput& input : offer->Inputs)
                values.push_back(values.size() + 1 < words.size()
                                     ? Driving::NumberIn<std::int64_t>(words[values.size() + 1])
                                     : input.Value);
            Take(*offer, std::move(values));
            return std::string();
        });
}

}
