#include "ui/scenarios/SinglePanelScenarioMonoComponent.hpp"

namespace Ui {

void SinglePanelScenarioMonoComponent::OnStarted() {
    engine::Button& button = OpenButton ? *OpenButton : *Get<engine::Button>();
    _click = button.Clicked.Subscribe([this] { OpenPanel(); });
}

}
