#include "ui/loading/GameLoadingPanel.hpp"

namespace Ui {

void GameLoadingPanel::Initialize() {
    FillBar = FillBarHorizontal(_fillBarImage);
    FillBar.Initialize();
    FillBar.SetBarSizeForce(0);
    _fillBarImage->Holder().SetActive(true); // its full width is never seen before the start
}

void GameLoadingPanel::InitializeText(engine::Text& text) {
    _loadingTextImage->SetActive(false);
    DescriptionText = text;
}

}
