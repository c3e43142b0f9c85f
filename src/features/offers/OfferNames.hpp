#pragma once

#include "features/offers/OfferLook.hpp"

namespace Features::Offers {

// What tells the kinds of offers apart where all do the same.
struct OfferNames {
    Global::PanelName Panel{};
    const char* PanelTemplate = "";
    const char* Button = "";     // its template on the table
    const char* Bundles = "";    // the table of its rewards
    const char* Source = "";     // why the player gets them
    const char* RewardView = ""; // how they look, a row of "RewardView.Views"

    // Of the run that has this context.
    OfferLook LookFor(const std::string& context) const {
        return OfferLook::Of(context, {{.PanelName = Panel,
                                        .PanelLocation = Global::PanelLocation::PopUp,
                                        .AssetReference = Boot::AssetReference(PanelTemplate)},
                                       engine::TemplateHandle(Button)});
    }
};

}
