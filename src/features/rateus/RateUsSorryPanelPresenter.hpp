#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/rateus/RateUsSorryPanel.hpp"
#include "publisher/IPublisherSdk.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::RateUs {

class RateUsSorryPanelPresenter final : public Ui::PanelPresenter<RateUsSorryPanel> {
public:
    engine::Task<> Initialize() override {
        _subscriptions += Panel()->SupportButton->Clicked.Subscribe(
            [this] { _publisherSdk->OpenSupportPage("Rate Us Support"); });
        return {};
    }

private:
    engine::Inject<Publisher::IPublisherSdk> _publisherSdk;
};

}
